namespace Trovano;

/// <summary>The shop's stall on the deck: a tap on it leads inside.</summary>
public sealed class ZooShop : Component
{
    public Vector3 focusOffset = new(0, -4, 0);
    public float focusOffsetZ = -6;

    /// <summary>Asleep, for the template of the ship.</summary>
    public static GameObject Build()
    {
        var stall = ShipParts.Prop("shopStall");
        var shop = stall.Add<ZooShop>();
        stall.Add<Collider>(static c => (c.Shape, c.Radius, c.Centre) = (Shape.Sphere, 4.5f, new(0, 3, 0)));
        stall.Add<ObjectButton>().Click.Add(shop, static s => s.OnSelected());
        return stall;
    }

    public void OnSelected()
    {
        UIController.Instance.ShowShop();
        var eye = CameraTargetZoo.Instance;
        (eye.focusObject, eye.focusObjectOffset, eye.focusObjectOffsetZ) = (Object, focusOffset, focusOffsetZ);
        AudioGlobal.UIConfirm();
        Report.Event(ShopEventConstants.EVENT_SHOP_CLICK, (ShopEventConstants.LABEL_CLICK_BUILDING, 1));
        Report.Event(ThinkingDataIapConstants.IAP_SHOP, (ThinkingDataIapConstants.ENTRANCE, ThinkingDataIapConstants.SHOP_MODEL_REGULAR_SHIP));
    }
}
