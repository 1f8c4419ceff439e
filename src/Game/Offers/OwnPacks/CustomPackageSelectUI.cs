/*
 * Fills the places of one pack on a working copy: Show copies the stored choices into an array,
 * and touches on places and candidates change only that array and the place in hand. After each
 * touch Refresh draws the podium, the places, the candidates and the state of the button anew from
 * these fields, so they have to be set before it is called. Only OnConfirm hands the array to the
 * pack's stored data and notifies listeners. If the window closes in another way, as OnUpdate does
 * at the end of the sale, the new choices are dropped.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The window in which the player fills the places of his pack. The last thing that he has chosen stands on the podium.</summary>
public sealed class CustomPackageSelectUI : WindowScreen
{
    const float Width = 640, Height = 1000, StarSize = 330, Place = 124, Candidate = 150;

    GameObject star = null!, slots = null!, candidates = null!, done = null!;
    CustomPackageItemOnlineData pack = null!;
    /// <summary>
    /// One reward id for each place, in the order of the pack's availableRewards; an empty string
    /// marks a free place.
    /// </summary>
    string[] chosen = [];
    int current;

    [Template("Ostrix/Prefabs/UI/CustomPackage/CustomPackageSelectUI")]
    static GameObject Build() => Panel<CustomPackageSelectUI>("shopOffers", Hue.Gold, Width, Height, static window =>
    [
        Kit.Panel("Rays", Look.Rays, Hue.Gold).At(Top, 0, -10, 460, 460),
        Kit.Box("Star").At(Top, 0, -56, StarSize, StarSize).Is(out window.star),
        Kit.Row("Places", 16, Centre).Wide(Bottom, 430, Place, 20, 20).Is(out window.slots),
        Kit.Row("Candidates", 14, Centre).Wide(Bottom, 196, Candidate + 44, 20, 20).Is(out window.candidates),
        Kit.Button("Done", Hue.Green, "", style: Theme.Big).Term("ok").Main().At(Bottom, 0, 46, 300, 104)
            .OnClick(window, static w => w.OnConfirm()).Is(out window.done),
    ]);

    public void Show(CustomPackageItemOnlineData opened, int slot)
    {
        (pack, current) = (opened, slot);
        chosen = [.. Enumerable.Range(0, pack.slotCount).Select(i => CustomPackageManager.Instance.Chosen(pack, i))];
        Title = Texts.Get(pack.productId);
        // A free place shows its first candidate on the podium, but nothing is chosen by that: the
        // array still holds an empty string there.
        Refresh(chosen[slot] != "" ? chosen[slot] : pack.availableRewards[slot][0]);
    }

    void Refresh(string onPodium)
    {
        var best = PackStar.Of([RewardManager.Instance.GetReward(onPodium)!]);
        star.Refill([Film.Of("Model", StarSize, best.Model, f => (f.Podium, f.TurnedDegrees) = (Hue.Gold, best.Degrees)).At(Centre)]);
        slots.Refill(chosen.Select(Slot));
        var all = pack.availableRewards[current].Select(static id => (Id: id, Reward: RewardManager.Instance.GetReward(id)))
            .Where(static one => one.Reward is not null).ToList();
        // False sorts before true, so the things that can be chosen come first. OrderBy is stable
        // and keeps the publisher's order within both groups.
        candidates.Refill(all.OrderBy(static one => !CustomPackageManager.IsSelectable(one.Reward!)).Select(one => Card(one.Id, one.Reward!)));
        bool isFilled = Array.TrueForAll(chosen, static id => id != "");
        done.Get<Button>()!.Enabled = isFilled;
        done.Get<ButtonLook>()!.Hue = isFilled ? Hue.Green : Hue.Grey;
    }

    GameObject Slot(string id, int place)
    {
        var slot = Kit.Panel($"Place{place}", place == current ? Look.Chosen : Look.Well, place == current ? Hue.Gold : null, 22).Sized(Place, Place);
        slot.Add(id == "" ? Kit.Icon("Free", "plus", 58).At(Centre) : RewardPicture.WithAmount(RewardManager.Instance.GetReward(id)!).At(Centre));
        return slot.OnClick(() =>
        {
            current = place;
            Refresh(chosen[place] != "" ? chosen[place] : pack.availableRewards[place][0]);
        });
    }

    GameObject Card(string id, RewardInfo reward)
    {
        // Coins count as picked only in the place in hand, because other places may hold the same
        // id. Anything else is ticked wherever it was chosen, which matches what Pick will take
        // back.
        bool isPicked = reward.Type == RewardType.Coin ? chosen[current] == id : chosen.Contains(id), isOpen = CustomPackageManager.IsSelectable(reward);
        var picture = RewardPicture.Of(reward, 96).At(Top, 0, -14);
        picture.Get<Image>()!.Greyed = isOpen ? 0 : 0.8f;
        string words = isOpen ? RewardManager.Instance.Describe(reward) : Texts.Get(reward.IsOwn() ? "purchased" : "locked");
        var card = Kit.Panel(id, Look.Card, isPicked ? Hue.Gold : isOpen ? null : Hue.Grey, 24).Sized(Candidate, Candidate + 44).With(
            picture,
            Kit.Text("Name", words, Theme.Head.At(22), wraps: true).BestFit().Wide(Bottom, 10, 58, 8, 8),
            isPicked ? Kit.Tick("Picked", 44).At(TopRight, 8, 8) : null);
        return isOpen ? card.OnClick(() => Pick(id, reward)) : card;
    }

    /// <summary>A second touch takes the choice back. Coins may fill several places, all other things only one.</summary>
    void Pick(string id, RewardInfo reward)
    {
        // The place that gives the thing up, or -1 if it is to be added. With "llama5" in place 0
        // and place 1 in hand, touching the llama gives 0 and empties that place, while the same
        // coins would give -1 and fill place 1 too.
        int held = reward.Type == RewardType.Coin ? chosen[current] == id ? current : -1 : Array.IndexOf(chosen, id);
        if (held >= 0) chosen[held] = "";
        else
        {
            chosen[current] = id;
            // Moves on to the first free place from the left, and stays if none is left. The
            // podium still shows the thing just touched, though the candidates are now those of
            // the new place.
            if (Array.IndexOf(chosen, "") is >= 0 and var free) current = free;
        }
        Refresh(id);
    }

    /// <summary>Closes the window when the sale is over.</summary>
    public override void OnUpdate()
    {
        if (!IsClosing && !CustomPackageManager.Instance.IsEnable()) Close();
    }

    void OnConfirm()
    {
        CustomPackageManager.Instance.GetItemData(pack.productId)!.items = chosen;
        Close();
        // Comes after the choices are stored, so that whoever listens can already read them.
        OstrixEventManager.Instance.PostNotify(CustomPackageManager.CHOSEN);
    }
}
