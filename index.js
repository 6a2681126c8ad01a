// The phone's engine lacks plural rules, and without them texts that count show their raw pattern.
import 'intl-pluralrules';
// It also lacks TextDecoder, which the guides' effect runtime constructs as it loads.
import 'fast-text-encoding';
import 'app';
