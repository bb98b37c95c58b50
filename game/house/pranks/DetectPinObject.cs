/// <summary>The spot where the pin must be put.</summary>
public class DetectPinObject : Component
{
    public TestHud? HudObject;
    public Vector3 pinObjectPosition;

    /// <summary>Raised when the player confirms the place.</summary>
    public SceneEvent onPlaced = new();

    protected override void OnStart() => HudObject ??= World.WithTag(Constant.TAG.HUD)?.Get<TestHud>();

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != "pinObject")
            return;
        pinObjectPosition = other.Position;
        HudObject?.ShowInteractionBtn();
        Button?.OnClick.AddListener(PlacePinObject);
    }

    Button? Button => HudObject?.interactionBtn?.Get<Button>();

    protected override void OnDisabled() => Withdraw();

    void Withdraw()
    {
        Button?.OnClick.RemoveListener(PlacePinObject);
        HudObject?.HideInteractionBtn();
    }

    protected override void ContactEnded(Collider other)
    {
        if (other.Tag == "pinObject")
            Withdraw();
    }

    public void PlacePinObject()
    {
        onPlaced.Invoke();
        Object.Active = false;
    }
}
