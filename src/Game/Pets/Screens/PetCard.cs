/*
 * Builds one card of the pet list from the state of the player's pets at that moment. An owned pet
 * with evolution data gets its face, level badge and name; any other gets a greyed egg, a lock and
 * a question mark. A touch goes to ShowInfo, which opens the info page or says in a toast that the
 * pet is locked.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>A pet's card in the list. A pet that the player does not have yet has no name.</summary>
public static class PetCard
{
    const float LockedSeconds = 1.5f;
    static readonly Colour board = new(0.62f, 0.36f, 0.78f, 1);

    public static GameObject Build(AnimalVariantMeta pet)
    {
        var data = EvolutionManager.Instance.data.GetAnimalEvolutionData(pet.id);
        // Both flags are read once and kept by the card, so a newly won pet or another current one
        // shows only on a card built anew.
        bool isOwned = ZooManager.Instance.HasAnimal(pet), isCurrent = pet.id == EvolutionManager.Instance.CurrentAnimalId;
        var card = Kit.Panel(pet.id, Look.Card, isCurrent ? Hue.Gold : null, 22);
        card.OnClick(card, _ => ShowInfo(pet, isOwned));
        if (isCurrent) card.ComesFirst();
        if (!isOwned || data is null)
            return card.With(
                Kit.Icon("Face", "egg", 84).At(Top, 0, -8).Set<Image>(static i => (i.Greyed, i.Colour) = (1, new(0.62f, 0.56f, 0.66f, 1))),
                Kit.Icon("Lock", "lock", 48).At(Top, 30, -46), Kit.Text("Name", "?", Theme.Head.At(22)).Wide(Bottom, 8, 28, 6, 6));
        var face = Kit.Icon("Face", "egg", 90).At(Top, 0, -4);
        RewardManager.Instance.SetIconSprite(face.Get<Image>(), pet.id, RewardType.Animal);
        return card.With(
            face, PetBadge.Build(40).Set<PetBadge>(b => b.Show(data.Level)).At(TopLeft, 6, -6),
            Kit.Text("Name", Texts.Get($"Animal/{pet.id}Name"), Theme.Head.At(22)).BestFit().Wide(Bottom, 8, 28, 6, 6),
            Marks.Count(() => data.IsReady ? 1 : 0).At(TopRight, -14, -14));
    }

    static void ShowInfo(AnimalVariantMeta pet, bool isOwned)
    {
        AudioGlobal.UIClick();
        if (isOwned) EvolutionManager.Instance.ui.ShowInfoUI(pet);
        else UIToast.ShowToast(Texts.Get("evolution_animal_lock"), LockedSeconds, board);
    }
}
