namespace Trovano;

/// <summary>Lassos to collect. Until there are any, the rider keeps the rope and the landing range it comes with.</summary>
public sealed class LassoManager : Singleton<LassoManager>
{
    public bool isInitLassoMadel => false;

    /// <summary>The area in which the lasso on the rider earns more, if it has one.</summary>
    public Area GetSkillArea() => Area.None;

    public bool IsEnable() => false;
    public void SetCurLassoModel(bool visible) { }
}
