/*
 * Lays a button and two notes over each other in one panel, and shows one of the three for the hat
 * at a given index.
 */
namespace Trovano;

/// <summary>The button that puts on the hat in the middle, if the player owns it.</summary>
public sealed class HatButtonUI : SelectionButtonUI
{
    public GameObject? Button_Equip_Grey, Button_Equip_Locked;

    internal static GameObject Build(HatSelectionScreen tab)
    {
        var panel = Kit.Box("HatButtonPanel").Fill();
        panel.Add<HatButtonUI>(b =>
        {
            b.equipButton = panel.Add(Face("Equip", Hue.Green, "hatEquip").OnClick(tab, static t => t.EquipOnclick()));
            b.Button_Equip_Grey = panel.Add(Note("Worn", "wardrobeWorn", "check"));
            b.Button_Equip_Locked = panel.Add(Note("Locked", "wardrobeLocked", "lock"));
        });
        return panel;
    }

    public void RefreshView(int index)
    {
        // Worn wins over owned, so just one part is on: a worn hat gives (true, false, false), one
        // owned but not worn (false, true, false), a locked one (false, false, true).
        bool worn = HatManager.Instance.IsEquiped(index), owned = HatManager.Instance.IsHatUnlocked(index);
        (Button_Equip_Grey!.On, equipButton!.On, Button_Equip_Locked!.On) = (worn, !worn && owned, !worn && !owned);
    }
}
