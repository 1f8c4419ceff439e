namespace Trovano;

/// <summary>A stall on the deck: a tap on it leads into the shop.</summary>
public sealed class ZooShop : Component
{
    /// <summary>Zero, because the balloon would be in the way of a camera any nearer.</summary>
    public Vector3 focusOffset;
    public float focusOffsetZ = -ZooView.Ahead;

    /// <summary>For the template of the ship, which is built asleep.</summary>
    public static GameObject Build(GameObject stall)
    {
        var shop = stall.Add<ZooShop>();
        var shape = stall.Get<MeshRenderer>()!.Mesh!.Bounds;
        stall.Add<Collider>(c => (c.Centre, c.Size) = (shape.Centre, shape.Size));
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

    /// <summary>Lets the camera go back to the deck as soon as the shop is gone, however it was closed.</summary>
    public override void OnUpdate()
    {
        if (CameraTargetZoo.Existing is { } eye && eye.focusObject == Object && UIController.Instance.shopUI is not { Alive: true, Object.On: true })
            eye.focusObject = null;
    }
}
