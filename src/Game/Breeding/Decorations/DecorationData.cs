namespace Trovano;

public sealed class DecorationData;
