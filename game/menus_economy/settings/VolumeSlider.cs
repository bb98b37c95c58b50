/// <summary>The volume slider in the settings.</summary>
public class VolumeSlider : Component
{
    protected override void OnWake()
    {
        if (Get<Slider>() is not { } slider)
            return;
        slider.Value = Saved.Volume.Value;
        // Added after the saved value is set, so filling in the slider doesn't call the handler.
        slider.OnChanged.AddListener(OnValueChanged);
    }

    public void OnValueChanged()
    {
        if (Get<Slider>() is not { } slider)
            return;
        var saved = Saved.Volume;
        // Saves the value and applies it at once.
        Sound.Volume = saved.Value = slider.Value;
    }
}
