/// <summary>Shows a phone's own short notice. There is none here, so it does nothing.</summary>
public class ToastText : Component
{
    public void showToastOnUiThread(string text) { }
}
