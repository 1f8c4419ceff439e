/*
 * Requests carry the member's name as text, so renaming one changes what is sent.
 */
namespace Trovano;

public enum StorePlatform { Apple = 0, GooglePlay = 1, CN = 2 }
