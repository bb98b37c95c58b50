/// <summary>Lets an event show a short notice. A desktop has no notices of this kind, so the game's toast shows it.</summary>
[Spare("Toast shows the messages itself")]
public class ToastText : Component
{
    public void showToastOnUiThread(string text) => Toast.current?.Show(text, 1.5f);
}
