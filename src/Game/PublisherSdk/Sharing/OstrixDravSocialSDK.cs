/*
 * Carries requests to the publisher's social service and brings its answers back to the game.
 * OstrixDravSocial sends each request to authorize or share along with Receiver, an address made
 * of an object's name and a method's name. The answer arrives as JSON text in
 * OstrixDravSocialCallbackResult, which raises the event that fits its event_name. Handlers must
 * be subscribed before that, since an answer without a handler is not kept.
 */
using System.Text.Json.Nodes;
using Publisher;

namespace Trovano;

/// <summary>The object that receives all answers of social networks.</summary>
public sealed class OstrixDravSocialSDK : Component
{
    const string ObjectName = "OstrixDravSocialSDK";

    sealed class Ears
    {
        public Action<OstrixDravSocialAuthorizeResult>? Authorized;
        public Action<OstrixDravSocialShareReslut>? Shared;
    }

    static readonly PerGame<Ears> ears = new(static () => new());

    public static event Action<OstrixDravSocialAuthorizeResult> OnAuthorizeResultEvent
    {
        add => ears.Value.Authorized += value;
        remove => ears.Value.Authorized -= value;
    }

    public static event Action<OstrixDravSocialShareReslut> OnShareResultEvent
    {
        add => ears.Value.Shared += value;
        remove => ears.Value.Shared -= value;
    }

    /// <summary>The address for answers. Its object is created when it is first needed.</summary>
    internal static Address Receiver
    {
        get
        {
            // The address names its object only by text, so the object has to be in the scene
            // before the address is handed out.
            if (SceneSearch.First<OstrixDravSocialSDK>() is null) Scene.Add<OstrixDravSocialSDK>(ObjectName);
            return new(ObjectName, nameof(OstrixDravSocialCallbackResult));
        }
    }

    /// <summary>
    /// An answer may come after another scene has been loaded, so the object must outlive the
    /// change.
    /// </summary>
    public override void OnCreate() => Object.SurvivesLoads = true;

    public void OstrixDravSocialCallbackResult(string text)
    {
        // Text that is no JSON object, or has no event_data object, is dropped and no handler
        // hears of it.
        if (Json.Object(text) is not { } result || result["event_data"] is not JsonObject data) return;
        switch (result.Text("event_name"))
        {
            case "event_authorize_result": ears.Value.Authorized?.Invoke(OstrixDravSocialAuthorizeResult.Create(data)); break;
            case "event_share_result": ears.Value.Shared?.Invoke(OstrixDravSocialShareReslut.Create(data)); break;
        }
    }
}

/// <summary>Calls to social networks.</summary>
public static class OstrixDravSocial
{
    public static bool IsAppInstalled(OstrixDravSocialType type) => Social.IsAppInstalled((int)type);
    public static void Authorize(OstrixDravSocialType type) => PublisherLink.Publisher.Social.Authorize((int)type, OstrixDravSocialSDK.Receiver);
    public static void Share(OstrixDravShareContent content) => PublisherLink.Publisher.Social.Share(Json.Write(content), OstrixDravSocialSDK.Receiver);
}
