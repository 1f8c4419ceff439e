namespace Trovano;

/// <summary>Changes how a part of a screen looks for players on whom this is tried out. Only the properties that are switched on are changed.</summary>
public sealed class ABTestHomeBtnTransfrom : Component
{
    /// <summary>The object to change; without it the component's own one.</summary>
    public GameObject? ToChangeObj;
    public bool Active_Self = true, oppActive_Self, Active_Position, Active_Size, Active_Scale, Active_Color;
    public new Vector2 Position;
    public Vector2 Size;
    public Vector3 Scale;
    public Colour color;

    public override void OnEnable()
    {
        var target = ToChangeObj ?? Object;
        if (Active_Self) target.On = true;
        if (oppActive_Self) target.On = false;
        if (Active_Position) target.Rect.AnchoredPosition = Position;
        if (Active_Size) target.Sized(Size.X, Size.Y);
        if (Active_Scale) target.LocalScale = Scale;
        if (Active_Color) target.GetInChildren<Text>()!.Colour = color;
    }
}
