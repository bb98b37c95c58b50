/*
 * Runs timed rounds of a shell game until the clock runs out. OnStart launches the Rounds
 * coroutine, which hides the cat, shuffles the boxes, then waits for Choose to set the field it
 * polls. OnFrame counts down alongside it, and at zero stops the coroutine and shows the total.
 * The end panel being active marks the game as over.
 */
namespace Whiskrun;

/// <summary>
/// The arcade machine's little game: the cat ducks into a box, the boxes swap places, and the player has to guess which one the cat is in.
/// </summary>
public class HideAndSeek : Component
{
    public float seconds = 30;
    public List<Button> boxes = [];

    [Required]
    public SceneObject cat = null!,
        endPanel = null!;

    [Required]
    public Label clock = null!,
        score = null!,
        says = null!,
        result = null!;

    public AudioClip? found,
        missed,
        shuffle;

    /// <summary>
    /// An index into boxes, or -1 while the player hasn't picked.
    /// </summary>
    int chosen = -1,
        finds;

    /// <summary>The box that the cat is in.</summary>
    public int Hidden { get; private set; }

    protected override void OnStart()
    {
        ConstantCat.isInHideNSeekGame = true;
        Constant.SetPortriat();
        clock.Text = $"{seconds:0}";
        Run(Rounds());
    }

    protected override void OnFrame()
    {
        if (endPanel.Active)
            return;
        var before = MathF.Ceiling(seconds);
        seconds -= Time.Delta;
        // Rewrites the label only when a whole second has passed: going from 29.01 to 28.99 shows
        // 29.
        if (MathF.Ceiling(seconds) != before)
            clock.Text = $"{before - 1:0}";
        if (seconds > 0)
            return;
        StopAll();
        result.Text = finds == 1 ? "You found him once." : $"You found him {finds} times.";
        endPanel.Active = true;
    }

    IEnumerator<Wait> Rounds()
    {
        while (true)
        {
            Offer(false);
            Hidden = Chance.Between(0, boxes.Count);
            says.Text = "Watch him ...";
            Peek(true);
            yield return Wait.Seconds(1.1f);
            Peek(false);
            yield return Wait.Seconds(0.3f);
            // Each find adds a swap and speeds them up: 3 swaps of 0.5 s at first, 5 of 0.36 s
            // after two finds. From the fourth find on, the pace stays at 0.22 s.
            var pace = MathF.Max(0.22f, 0.5f - finds * 0.07f);
            for (var swaps = 3 + finds; swaps > 0; swaps--)
            {
                Swap(pace);
                // The extra 0.05 s lets both tweens end before the next swap reads the positions.
                yield return Wait.Seconds(pace + 0.05f);
            }
            says.Text = "Where is he?";
            Offer(true);
            // Resetting here discards any earlier choice.
            for (chosen = -1; chosen < 0; )
                yield return Wait.NextFrame;
            Offer(false);
            Peek(true);
            finds += chosen == Hidden ? 1 : 0;
            score.Text = finds.ToString();
            says.Text = chosen == Hidden ? "Found him!" : "He was here!";
            Sound.Play(chosen == Hidden ? found : missed);
            yield return Wait.Seconds(1);
        }
    }

    public void Choose(int box) => chosen = box;

    void Offer(bool canChoose) => boxes.ForEach(box => box.IsUsable = canChoose);

    void Peek(bool isOut)
    {
        // As a child of the box, the hidden cat travels with it through the swaps.
        cat.SetParent(boxes[Hidden].Object, keepWorldPose: false);
        cat.SiblingIndex = 0;
        cat.Active = isOut;
    }

    void Swap(float pace)
    {
        var first = Chance.Is(0.7f) ? Hidden : Chance.Between(0, boxes.Count);
        // The offset is at least 1 and below the count, so a box never swaps with itself. This
        // needs two boxes or more.
        Rect one = boxes[first].Get<Rect>()!,
            other = boxes[(first + Chance.Between(1, boxes.Count)) % boxes.Count].Get<Rect>()!;
        TweenOptions options = new() { Time = pace, Ease = Ease.InOutSine };
        var place = one.AnchoredPosition;
        Tween.Move(one, other.AnchoredPosition, options);
        Tween.Move(other, place, options);
        Sound.Play(shuffle);
    }

    public void Leave()
    {
        Till.Used(ArcadeTrigger.Go);
        Constant.SetLandscapeOnly();
        SceneNames.GamePlayCat.Load();
    }
}
