/*
 * Plain data for a mission and its conditions: ids from 10000 up mark boss missions, and both
 * lists start empty.
 */
namespace Trovano;

/// <summary>One task with its aim.</summary>
public class Mission
{
    public int id;
    public int difficulty;
    public Area areaReq = Area.None;
    public MissionStatus status;
    public List<MissionModifier> modifiers = [];

    public bool isBossMission => id > 9999;
}

public sealed class MissionModifier
{
    public List<AnimalVariantMetaBase> animalVariantsMeta = [];
}
