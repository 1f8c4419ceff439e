namespace Trovano;

/// <summary>The season's pass, of which none runs yet.</summary>
public sealed class SpecialEventBattlePass : SpecialEventBase;
