namespace Trovano;

/// <summary>A decoration on the ship that can be touched, to see what else could stand there.</summary>
public sealed class DecorationSelect : Component
{
    const float Squashed = 0.8f, ShakeSeconds = 0.3f;

    /// <summary>What the camera and the guide point at.</summary>
    public GameObject? target;

    public string decorationID = "";

    /// <summary>True for something that moves about on another decoration and disappears together with it.</summary>
    public bool isNotDestory;

    public DecorationSelectType decorationSelectType;
    public DecorationWholeData? decorationWholeData { get; private set; }

    /// <summary>How close the camera comes, in metres.</summary>
    public float near = 74;
    public Vector3 focusOffset => ZooView.NearerOverPanel(near);
    public float focusOffsetZ = -40;

    static ZooAirshipBase? Airship => ZooAirshipManager.Instance.GetAirship();

    public override void OnCreate()
    {
        var decorations = DecorationManager.Instance;
        if (decorations.GetDecorationConfig(decorationID) is { } row) decorationWholeData = decorations.GetDecorationWholeData(row.decorationType);
    }

    /// <summary>Selects the place. Nothing happens if the player has no other decoration for it.</summary>
    public void Selected()
    {
        if (decorationWholeData is not { } set || set.IsOnlyDefaultDecoration() || Airship is not { } ship) return;
        ship.DeselectAll();
        // If something was only tried on, deselecting has built all decorations again, and this object no longer exists.
        DecorationManager.Instance.SpotOf(set, decorationSelectType)?.Choose(set);
    }

    void Choose(DecorationWholeData set)
    {
        var eye = CameraTargetZoo.Instance;
        (eye.focusObject, eye.focusObjectOffset, eye.focusObjectOffsetZ) = (target, focusOffset, focusOffsetZ);
        var panel = DecorationManager.Instance.decorationShipInfoUI;
        panel?.Show();
        panel?.RefreshView(set, decorationSelectType);
        Shake();
    }

    public void Shake()
    {
        if (isNotDestory || !Object.Shown) return;
        Object.LocalScale = new(1, Squashed, 1);
        Run(Auto.ScaleTo(Object, Vector3.One, ShakeSeconds, EaseType.BackOut));
    }

    public bool IsCanCirculation() => decorationSelectType is not (DecorationSelectType.noSelect or DecorationSelectType.noCirculation)
        && decorationWholeData?.IsOnlyDefaultDecoration() == false;

    public void Clear()
    {
        if (!isNotDestory) Object.DestroyNow();
    }

    public bool IsEquals(string set, string decoration, DecorationSelectType type) =>
        decorationWholeData?.id == set && decorationID == decoration && decorationSelectType == type;
}
