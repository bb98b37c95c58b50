/// <summary>Types the text its label holds, each time it is switched on.</summary>
[Spare("Paging and LoadingScreen type what is told on them")]
public class TypeWriterText : Component
{
    public Label? objectiveText;

    protected override void OnEnabled()
    {
        objectiveText = Get<Label>();
        if (objectiveText != null)
            Run(Type(objectiveText, objectiveText.Text));
    }

    IEnumerator<Wait> Type(Label label, string text)
    {
        label.Text = "";
        foreach (var letter in text)
        {
            label.Text += letter;
            yield return Wait.Seconds(0.05f);
        }
        // The rattle of the keys.
        if (Get<AudioSource>() is { } typing)
            typing.Enabled = false;
    }
}
