/// <summary>Tells the player, once, that his progress can't be kept.</summary>
public class SavingWarning : Component
{
    /// As the toast counts: some twelve seconds.
    const float ShownFor = 4;

    protected override void OnFrame()
    {
        if (DataFolder.WhyNothingIsSaved is not { } why || Toast.current is not { } toast)
            return;
        toast.Show($"Nothing will be saved: {why}.", ShownFor);
        Enabled = false;
    }
}
