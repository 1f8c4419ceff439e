/*
 * Puts the event's button among the HomeButtons and takes it away when the event is destroyed.
 * Both steps find it by a name built from eventId, so that id must stay the same in between. The
 * button gets functions for its picture, time and count, which read the event's state whenever
 * they are called. A click runs the event's own hook and then opens the menu page.
 */
namespace Trovano;

// The event's button on the zoo's screen.
public partial class SpecialEventBase
{
    /// <summary>Where the event's button stands; null if it has none.</summary>
    public HomePlace? eventButton;
    public int eventButtonOrder = 1;

    public virtual bool KeepNoticeAfterClick => false;
    public virtual void OnHomeButtonClick() { }

    /// <summary>How many gifts and rewards of the event can be taken now.</summary>
    public virtual int ThingsToTake => (MissionCtr?.ThingsToTake ?? 0) + (GiftCtr?.ThingsToTake ?? 0);

    /// <summary>
    /// A missing controller counts as having nothing, since null == true is false.
    /// </summary>
    public virtual bool CheckActiveEventNotice() => MissionCtr?.HasMissionCanGet() == true || GiftCtr?.HasRewardAvailable() == true;

    public virtual void AddHomeButton()
    {
        if (!IsEventUnlocked() || eventButton is not { } place) return;
        HomeButtons.Add(new(HomeButtonName, place, eventButtonOrder, "gift")
        {
            Activity = ActivityType.SpecialEvent, Param = eventId, Caption = HomeButtonTitle, Picture = () => HomeButtonIcon,
            Shown = () => remindSeconds > 0,
            ToTake = () => ThingsToTake,
            SecondsLeft = () => SecondsOnButton,
            Version = () => eventId,
            Click = () =>
            {
                OnHomeButtonClick();
                ShowMenuUI("", remindSeconds);
            },
        });
    }

    public override void OnDestroy() => HomeButtons.Remove(HomeButtonName);

    protected string HomeButtonName => "SpecialEvent_" + eventId;
    protected virtual int SecondsOnButton => remindSeconds;
    protected virtual string HomeButtonTitle => "homeEvent";
    protected virtual Sprite? HomeButtonIcon => tokensCollectedIcon;
}
