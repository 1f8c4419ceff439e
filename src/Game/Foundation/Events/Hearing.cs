namespace Trovano;

/// <summary>
/// For screens, to be called once in OnCreate: `this.HearsWhenShown(OstrixEventKey.IAP_PURCHASE_SUCCESS, Close)`. A hidden screen is not called: it
/// shows the current state anyway when it opens.
/// </summary>
static class Hearing
{
    public static void HearsWhenShown(this Component screen, string news, Action then) => screen.HearsWhenShown(news, _ => then());

    public static void HearsWhenShown(this Component screen, string news, OstrixEventManager.EventItemCallBack then) =>
        OstrixEventManager.Instance.Register(news, screen, data =>
        {
            if (screen.Object.Shown) then(data);
        });
}
