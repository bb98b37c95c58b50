/// <summary>Lets an event show a short notice. A desktop has none of its own, so the game's toast says it.</summary>
[Spare("By its own rules it does nothing")]
public class ToastText : Component
{
    public void showToastOnUiThread(string text) => Toast.current?.Show(text, 1.5f);
}
