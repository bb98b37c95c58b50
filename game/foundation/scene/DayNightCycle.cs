/// <summary>Colours the scene according to the time of day.</summary>
public class DayNightCycle : Component
{
    /// <summary>The point in the day, from 0 to 1, at which the colours turn from their peak values towards their end values.</summary>
    const float Peak = 0.6f;

    public List<mMaterialColor> generalMaterialData = [];
    public SkyClock? sky;

    /// <summary>The hour, 0 to 24.</summary>
    public float DayNightSlider;

    /// <summary>How much of the day has passed, from 0 to 1.</summary>
    public float Timeline
    {
        get
        {
            if (sky.Exists())
                sky.Hours = DayNightSlider;
            return DayNightSlider / 24;
        }
    }

    public void setTime(float hours)
    {
        DayNightSlider = hours;
        var day = Timeline;
        foreach (var painted in generalMaterialData)
            if (painted.Mat != null)
                painted.Mat.Tint = ColorAt(painted.colorValues, day);
    }

    public static Color ColorAt(mColorValues colors, float day)
    {
        var share = Math.Clamp(day, 0, 1);
        return day <= Peak
            ? colors.colorStartValue.Towards(colors.colorPeakValue, share)
            : colors.colorPeakValue.Towards(colors.colorEndValue, share);
    }
}

/// <summary>What a material looks like at the start, the peak and the end of the day.</summary>
public class mColorValues
{
    public Color colorStartValue,
        colorPeakValue,
        colorEndValue;
}

public class mMaterialColor
{
    public Material? Mat;
    public mColorValues colorValues = new();
}
