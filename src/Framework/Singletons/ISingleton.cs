/*
 * Lets the singleton holders initialise a component once they store it.
 */
namespace Vanta;

interface ISingleton
{
    void Initialize();
}
