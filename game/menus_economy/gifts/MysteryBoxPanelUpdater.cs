/// <summary>Shows one by one what was in the day's gift.</summary>
public class MysteryBoxPanelUpdater : Component
{
    [Required]
    public SceneObject mysteryBoxRewardParent = null!;

    /// <summary>Shows the first reward, and is the template of the others.
    /// Its first child is the picture, whose children are the amount and the name.</summary>
    [Required]
    public SceneObject baseReward = null!;

    [Fresh]
    public List<SceneObject> otherRewards = [];

    /// <summary>
    /// Needs a claimed gift with at least one reward, because the first is read without a check. It
    /// fills the template with that one, clones it for each further reward, and leaves them all
    /// hidden for Reveal.
    /// </summary>
    protected override void OnEnabled()
    {
        var rewards = DailyGifts.instance!.Claimed!.rewardItemsList;
        baseReward.Active = false;
        SetRewardUI(baseReward, rewards[0]);
        foreach (var reward in rewards.Skip(1))
        {
            otherRewards.Add(baseReward.Clone(mysteryBoxRewardParent));
            otherRewards[^1].Active = false;
            SetRewardUI(otherRewards[^1], reward);
        }
        Run(Reveal());
    }

    /// <summary>
    /// Destroys the clones and empties the list, so the next opening starts with none. The template
    /// stays, because the next clones are made from it.
    /// </summary>
    protected override void OnDisabled()
    {
        foreach (var display in otherRewards)
            display.Destroy();
        otherRewards.Clear();
    }

    public void SetRewardUI(SceneObject display, RewardItem reward)
    {
        var picture = display.Child(0);
        picture.Get<Image>()!.Picture = reward.rewardThumbnail;
        picture.Child(0).Active = reward.shouldDisplayQuantity;
        picture.Child(0).Get<Label>()!.Text = "x" + reward.rewardQuantity;
        picture.Child(1).Get<Label>()!.Text = reward.RewardName == "" ? reward.name.ToString() : reward.RewardName;
        // Without this flag, the picture keeps the position and size it already has in the
        // display.
        if (!reward.RequiresetNative)
            return;
        picture.LocalPosition = default;
        picture.Get<Image>()!.SetNativeSize();
    }

    /// <summary>
    /// Shows the displays in the order of the reward list, the template first. Three rewards appear
    /// after about 0.2, 0.7 and 1.2 seconds.
    /// </summary>
    IEnumerator<Wait> Reveal()
    {
        yield return Wait.Seconds(0.2f);
        foreach (var display in otherRewards.Prepend(baseReward))
        {
            display.Active = true;
            Sound.Play(AudioClip.Named("star"));
            yield return Wait.Seconds(0.5f);
        }
    }
}
