namespace Trovano;

/// <summary>
/// For screens, to be said once in OnCreate: `this.HearsWhenShown(OstrixEventKey.IAP_PURCHASE_SUCCESS, Close)`. What they miss while they are
/// hidden they see when they are shown again.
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
