/// <summary>Lets an event show a short notice. Phones have these built in; on a desktop, the game's own toast shows them.</summary>
[Spare("Toast shows the messages itself")]
public class ToastText : Component
{
    public void showToastOnUiThread(string text) => Toast.current?.Show(text, 1.5f);
}
