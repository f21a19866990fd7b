namespace Vanta;

/// <summary>Another component of the same object, cached until it is destroyed.</summary>
struct SiblingCache<T> where T : Component
{
    T? byOwner;

    public T? Of(Component owner) => byOwner ? byOwner : byOwner = owner.Get<T>();
}
