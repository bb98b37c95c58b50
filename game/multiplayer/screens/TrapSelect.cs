/// <summary>The page on which the neighbour chooses where her glue goes, while the thief is already on his way.</summary>
public class TrapSelect : Component
{
    public float maxTrap;
    public int mTimer = 15;

    [Required]
    public GameManagerMultiplayer mGameManagerMultiplayer = null!;

    [Required]
    public Label mtimerText = null!;

    /// <summary>Points at the traps until one is chosen.</summary>
    [Required]
    public SceneObject Hand = null!;

    [Fresh]
    public bool HideHand;

    /// <summary>Whether each trap is chosen, by its ID.</summary>
    [Fresh]
    public bool[] mtraps = new bool[10];

    int left;

    public int counter => mtraps.Count(isChosen => isChosen);

    protected override void OnEnabled() => Run(Choose());

    IEnumerator<Wait> Choose()
    {
        for (left = mTimer; left > 0; left--)
        {
            mtimerText.Text = left.ToString();
            Hand.Active = !HideHand;
            yield return Wait.Seconds(1);
        }
        mtimerText.Text = "0";
        yield return Wait.Seconds(1);
        Object.Active = false;
        mGameManagerMultiplayer.launchControls();
    }

    public void OKBtnPressed() => left = 0;

    /// <summary>Starts a rematch with the choice of the last match.</summary>
    public void Repeat(bool[] chosen)
    {
        foreach (var button in Object.AllInChildren<ToggleButton>(activeOnly: false))
            if (chosen[button.id])
                button.onTap();
    }

    public void onTrapSelected(int trapId, bool state)
    {
        mtraps[trapId] = state;
        mGameManagerMultiplayer.mtraps[trapId].Active = state;
    }
}
