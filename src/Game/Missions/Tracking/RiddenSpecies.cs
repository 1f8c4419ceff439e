namespace Trovano;

/// <summary>Which species a mission about different animals has counted in this run.</summary>
static class RiddenSpecies
{
    /// <summary>
    /// A species counts once in a run. In a streak it always counts, but all before its last ride are forgotten: A, B, C and B
    /// again leave C and B.
    /// </summary>
    public static bool Counts(Mission mission, List<GenusName> ridden, GenusName species)
    {
        int last = ridden.LastIndexOf(species);
        if (last >= 0 && mission.resetCondition != MissionResetCondition.streak) return false;
        if (last >= 0)
        {
            ridden.RemoveRange(0, last + 1);
            mission.progress = ridden.Count;
        }
        ridden.Add(species);
        return true;
    }
}
