/// <summary>Hides a message after two seconds.</summary>
[Spare("A toast disappears by itself")]
public class DisableMessage : Component
{
    public Label? ToastMessage;

    protected override void OnEnabled() => Run(Hide());

    IEnumerator<Wait> Hide()
    {
        yield return Wait.Seconds(2);
        // The label may never have been set, or may have been destroyed during the two seconds of
        // waiting.
        if (ToastMessage.Exists())
            ToastMessage.Object.Active = false;
    }
}
