using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>The lock of the teacher's strongbox. Her jammy fingers have given its four-digit code away:
/// one fingerprint on the first key, two on the second, and so on.</summary>
public class CentralLock : Component
{
    const int Length = 4;

    /// <summary>The image for the fingerprints on each key, by digit.</summary>
    public List<Image?> digits = [];
    public List<Picture> fingerPrints = [];
    public int code;

    [Required]
    public SceneObject keypad = null!;

    [Required]
    public Label display = null!;

    public SceneEvent opened = new();

    string typed = "";

    protected override void OnStart()
    {
        var keys = Enumerable.Range(1, 8).ToList();
        Chance.Shuffle(keys);
        code = 0;
        foreach (var (place, digit) in keys.Take(Length).Index())
        {
            code = code * 10 + digit;
            digits[digit]!.Picture = fingerPrints[place];
            digits[digit]!.Object.Active = true;
        }
    }

    public void Open()
    {
        keypad.Active = true;
        Show("");
    }

    protected override void OnFrame()
    {
        if (Hub.isPlayerCaught || Ui.offers.vgpPanelEnabled)
            keypad.Active = false;
    }

    public void Press(int digit)
    {
        Board.PlayDialSound();
        Show(typed + digit);
        if (typed.Length < Length)
            return;
        var isRight = int.Parse(typed) == code;
        Show("");
        if (!isRight)
        {
            Board.PlayWrongNumpadSubmitSound();
            display.Text = "Wrong!";
            return;
        }
        Board.PlayCentralGateUnlockSound();
        keypad.Active = false;
        opened.Invoke();
    }

    void Show(string keys)
    {
        typed = keys;
        display.Text = string.Join(' ', keys.PadRight(Length, '_').ToCharArray());
    }
}
