/// <summary>Types out its label's text each time it is switched on.</summary>
[Spare("Paging and LoadingScreen type their texts themselves")]
public class TypeWriterText : Component
{
    public Label? objectiveText;

    protected override void OnEnabled()
    {
        objectiveText = Get<Label>();
        // The full text is handed over as an argument, because Type empties the label before it
        // adds the first letter.
        if (objectiveText != null)
            Run(Type(objectiveText, objectiveText.Text));
    }

    IEnumerator<Wait> Type(Label label, string text)
    {
        label.Text = "";
        foreach (var letter in text)
        {
            label.Text += letter;
            // This makes 20 letters a second, so a text of 40 takes about 2 seconds.
            yield return Wait.Seconds(0.05f);
        }
        if (Get<AudioSource>() is { } typing)
            typing.Enabled = false;
    }
}
