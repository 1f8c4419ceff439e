namespace Trovano;

/// <summary>Gives a button on the zoo's screen another size for players with the other home screen, which is tried out.</summary>
public sealed class ABTestHomeBtnScale : Component
{
    const int OtherHome = 2;

    public Vector2 SelfPosition = new(260, 106);

    public override void OnEnable()
    {
        if (OnlineParameter.GetHomescreenButtonStutas() == OtherHome) Object.Sized(SelfPosition.X, SelfPosition.Y);
    }
}
