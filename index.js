// The phone's engine lacks plural rules, and without them texts that count show their raw pattern.
import 'intl-pluralrules';
import 'app';
