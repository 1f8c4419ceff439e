namespace Trovano;

/// <summary>Decides which species a mission about different animals counts.</summary>
static class RiddenSpecies
{
    /// <summary>
    /// A species counts once in a ride. In a streak it always counts, but everything up to its last ride is forgotten: A,
    /// B, C and then B again leaves C and B.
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
