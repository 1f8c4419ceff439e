namespace Trovano;

public sealed class ZoneDef;
