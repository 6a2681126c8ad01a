import 'app';
