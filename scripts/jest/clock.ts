// Jest starts its fake clock after the setup files, and some of the code that they load reads the date.
jest.useFakeTimers();
