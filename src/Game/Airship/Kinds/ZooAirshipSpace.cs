namespace Trovano;

public sealed class ZooAirshipSpace : ZooAirshipFarther;
