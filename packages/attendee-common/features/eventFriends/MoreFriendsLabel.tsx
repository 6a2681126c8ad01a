import { Center, Text } from 'pellucine';

/** Stands before the avatars when there are more friends than these. */
export function MoreFriendsLabel({ quantity }: { quantity: number }) {
  return (
    <Center
      w={30}
      h={24}
      rounded="$full"
      borderWidth={2}
      borderColor="$white"
      bg="$bgLightInverseBase"
      zIndex={4}
    >
      <Text size="2xs" color="$white">
        {`${quantity} +`}
      </Text>
    </Center>
  );
}
