/// <summary>Lets an event switch on the sounds from outdoors.</summary>
[Spare("SoundChange and ExitCollider change the sounds at the front door")]
public class EnvironmentSoundChange : Component
{
    public AudioSource? exteriorSound,
        interiorSound;

    public void OnAwake()
    {
        if (exteriorSound.Exists())
            exteriorSound.Object.Active = true;
    }
}
