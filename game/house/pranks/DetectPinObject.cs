/// <summary>The spot on the couch where the pin belongs. Once the pin is here, a button comes up.</summary>
public class DetectPinObject : Component
{
    public TestHud? HudObject;
    public Vector3 pinObjectPosition;

    /// <summary>Raised when the player presses the interaction button.</summary>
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
