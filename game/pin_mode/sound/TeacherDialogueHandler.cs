namespace PullTheString;

/// <summary>Makes Dame Vorla talk to herself now and then.</summary>
public class TeacherDialogueHandler : Component
{
    public AudioClip[] dialogues = [];
    public bool randomlyPlayDialogues = true;
    public float nextDialogueDelay_Min = 2,
        nextDialogueDelay_Max = 4;

    Routine? talking;

    protected override void OnStart()
    {
        if (randomlyPlayDialogues)
            PlayRandomDialogue();
    }

    public void PlayRandomDialogue() => talking ??= Run(Talk());

    IEnumerator<Wait> Talk()
    {
        yield return Wait.Seconds(Chance.Between(nextDialogueDelay_Min, nextDialogueDelay_Max));
        // The last line is never picked at random. It is kept for callers that ask for it.
        var line = Chance.Between(0, dialogues.Length - 1);
        PlayDialogue(line);
        yield return Wait.Seconds(dialogues[line].Seconds + 2);
        talking = null;
        if (randomlyPlayDialogues)
            PlayRandomDialogue();
    }

    public void PlayDialogue(int index)
    {
        if (index >= 0 && index < dialogues.Length)
            SoundsManager.Instance?.PlayDialogue(dialogues[index]);
    }

    /// <summary>Silences her for the rest of the level.</summary>
    public void StopDialoguePlayer()
    {
        Stop(talking);
        SoundsManager.Instance?.StopDialogue();
    }
}
