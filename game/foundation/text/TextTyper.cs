/// <summary>Types a note and hides it after a while, whether it is finished or not.</summary>
public class TextTyper : Component
{
    public Label? te;
    public string TextToType = "";

    /// <summary>Seconds between letters, and seconds until the note hides.</summary>
    public float typeWait = 0.5f,
        disableTime = 10;

    protected override void OnStart()
    {
        Run(Type());
        Later(nameof(Disable), disableTime);
    }

    protected override void OnDisabled() => StopAll();

    IEnumerator<Wait> Type()
    {
        foreach (var letter in TextToType)
        {
            if (te.Exists())
                te.Text += letter;
            yield return Wait.Seconds(typeWait);
        }
    }

    public void Disable() => Object.Active = false;
}
