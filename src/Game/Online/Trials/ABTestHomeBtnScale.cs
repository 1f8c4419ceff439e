namespace Trovano;

/// <summary>On a button of the zoo's screen: the size it takes for players who try out the other home screen.</summary>
public sealed class ABTestHomeBtnScale : Component
{
    const int OtherHome = 2;

    public Vector2 SelfPosition = new(260, 106);

    public override void OnEnable()
    {
        if (OnlineParameter.GetHomescreenButtonStutas() == OtherHome) Object.Sized(SelfPosition.X, SelfPosition.Y);
    }
}
