/// <summary>Switches on its object's collider when the object is switched on.</summary>
[Spare("A level's deeds and answers switch things")]
public class EnableBoxColliderTeacher : Component
{
    public Collider? m_Collider;

    protected override void OnEnabled()
    {
        m_Collider = Get<Collider>();
        if (m_Collider != null)
            m_Collider.Enabled = true;
    }
}
