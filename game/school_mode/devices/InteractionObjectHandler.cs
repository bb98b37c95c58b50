using badStundent;

// csharpier-ignore
public enum InteractableTypes { Microwave, VendingMachine, RockingHorse, Sandpit, ConfettiLauncher, SoapSlide }

/// <summary>Tells the crosshair which device it is resting on.</summary>
public class InteractionObjectHandler : Component
{
    public InteractableTypes interactableTypes;

    [Required]
    public Offering device = null!;
}
