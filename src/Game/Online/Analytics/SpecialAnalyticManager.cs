namespace Trovano;

/// <summary>What can end a run, under the names used in reports.</summary>
public sealed class SpecialAnalyticManager : Singleton<SpecialAnalyticManager>
{
    public const string JUMPING_CRASH_HIT_GROUND = nameof(JUMPING_CRASH_HIT_GROUND);
    public const string HIT_ANIMAL = nameof(HIT_ANIMAL);

    /// <summary>In a report this is followed by ":" and the name of the obstacle.</summary>
    public const string HIT_OBSTACLE = nameof(HIT_OBSTACLE);

    public const string EATEN_BY_ANIMAL = nameof(EATEN_BY_ANIMAL);
    public const string FALL_OF_EDGE = nameof(FALL_OF_EDGE);
}
