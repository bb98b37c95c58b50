/// <summary>The consent popup that stays open until its button is pressed.</summary>
public class GDPRPopup : ConsentPopup
{
    public static event Action? onGDPRPopupShowEvent,
        onGDPRAcceptClickedEvent,
        onGDPRPrivacyPolicyClickedEvent,
        onGDPRTermsOfServiceClickedEvent,
        onGDPRPopupClosedEvent;

    protected override ConsentGate? Gate => GDPRHandler.Instance;

    /// <summary>
    /// The tuple is built at each read, so it holds the listeners subscribed at that moment. Its
    /// order must match the names, because the four actions share one type.
    /// </summary>
    protected override (Action? Accepted, Action? Privacy, Action? Terms, Action? Closed) Listeners =>
        (onGDPRAcceptClickedEvent, onGDPRPrivacyPolicyClickedEvent, onGDPRTermsOfServiceClickedEvent, onGDPRPopupClosedEvent);

    /// <summary>
    /// Without a handler, the answer isn't stored.
    /// </summary>
    protected override void Remember() => GDPRHandler.Instance?.SetGDPRStatus(1);

    protected override void OnStart() => onGDPRPopupShowEvent.Raise();
}
